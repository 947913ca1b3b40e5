using System.Globalization;

namespace Engine;

internal enum StoredKind { None, Whole, Number, Text }

/// <summary>A whole number, a number (by its bits) or a text. A struct, so that counting coins costs no memory.</summary>
internal readonly record struct StoredValue(StoredKind Kind, int Bits, string? Text)
{
    public static implicit operator StoredValue(int value) => new(StoredKind.Whole, value, null);
    public static implicit operator StoredValue(float value) => new(StoredKind.Number, BitConverter.SingleToInt32Bits(value), null);
    public static implicit operator StoredValue(string value) => new(StoredKind.Text, 0, value);

    public float Number => BitConverter.Int32BitsToSingle(Bits);

    public override string ToString() => Kind switch
    {
        StoredKind.Whole => Bits.ToString(CultureInfo.InvariantCulture),
        StoredKind.Number => Number.ToString(CultureInfo.InvariantCulture),
        _ => Text ?? "",
    };
}
