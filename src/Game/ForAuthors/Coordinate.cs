namespace Game;

public sealed class Coordinate(int x, int y)
{
    public int x = x, y = y;

    public Coordinate() : this(0, 0) { }

    public Coordinate(Coordinate coordinate) : this(coordinate.x, coordinate.y) { }

    public bool IsEquals(Coordinate? coordinate) => coordinate is not null && coordinate.x == x && coordinate.y == y;
}
