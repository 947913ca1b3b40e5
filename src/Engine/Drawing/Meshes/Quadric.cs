namespace Engine;

/// <summary>Squared distances to planes, summed up: ten numbers of a symmetric matrix, and how much surface they stand for.</summary>
internal struct Quadric
{
    private double xx, xy, xz, xw, yy, yz, yw, zz, zw, ww, weight;

    public void Add(Vector3 normal, Vector3 on, double by)
    {
        double x = normal.X, y = normal.Y, z = normal.Z, w = -Vector3.Dot(normal, on);
        xx += by * x * x;
        xy += by * x * y;
        xz += by * x * z;
        xw += by * x * w;
        yy += by * y * y;
        yz += by * y * z;
        yw += by * y * w;
        zz += by * z * z;
        zw += by * z * w;
        ww += by * w * w;
        weight += by;
    }

    public void Add(in Quadric other)
    {
        xx += other.xx;
        xy += other.xy;
        xz += other.xz;
        xw += other.xw;
        yy += other.yy;
        yz += other.yz;
        yw += other.yw;
        zz += other.zz;
        zw += other.zw;
        ww += other.ww;
        weight += other.weight;
    }

    /// <summary>Mean squared distance of a point to all the planes.</summary>
    public readonly double ErrorAt(Vector3 p)
    {
        double x = p.X, y = p.Y, z = p.Z;
        var sum = xx * x * x + yy * y * y + zz * z * z + ww + 2 * (xy * x * y + xz * x * z + yz * y * z + xw * x + yw * y + zw * z);
        return weight > 0 ? Math.Max(0, sum) / weight : 0;
    }
}
