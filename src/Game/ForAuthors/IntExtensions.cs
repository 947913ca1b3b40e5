namespace Game;

public static class IntExtensions
{
    public static bool IsEvenNumber(this int number) => (number & 1) == 0;
}
