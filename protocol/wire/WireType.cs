namespace Tessaroon.Protocol;

/// <summary>How a field's value is laid out: the low three bits of its key. Groups (3 and 4) are not spoken.</summary>
internal enum WireType
{
    Varint = 0,
    Fixed64 = 1,
    Delimited = 2,
    Fixed32 = 5,
}
