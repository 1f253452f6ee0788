namespace Torvane;

/// <summary>Flags as an array and as one packed number, up to 32 of them.</summary>
public class BitwiseBoolArray
{
    public bool[] Bools;
    public int Bits;

    public void SetBools(bool[] bools)
    {
        Bools = bools;
        Bits = bools.ToBits();
    }

    /// <summary>A count of 0 takes as many flags as the number needs.</summary>
    public void SetBits(int bits, int count)
    {
        Bits = bits;
        Bools = bits.ToBoolArrayFromBits(count == 0 ? GetBitCount(bits) : count);
    }

    public int GetBitCount(int bits) => bits.GetBitCount();
}
