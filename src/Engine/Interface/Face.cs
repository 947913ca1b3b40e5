namespace Engine;

public enum Face { Heavy, Narrow, Body }
