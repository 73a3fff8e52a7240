/*
 * Turns an enumeration value into 32 bits with flagToUInt, sets, clears or lists those bits and
 * converts the result back with From. The argument itself is not changed, so callers must keep the
 * returned value.
 */
namespace Tessaroon.Client;

/// <summary>Treats an enumeration as a set of 32 bits.</summary>
public static class EnumFlagsHelper
{
    /// <summary>
    /// A negative value does not fit and throws an OverflowException.
    /// </summary>
    public static uint flagToUInt<T>(T value) where T : struct, Enum => Convert.ToUInt32(value);

    /// <summary>
    /// A value of 0 counts as contained in any other.
    /// </summary>
    public static bool HasFlag<T>(T enumValue, T value) where T : struct, Enum => enumValue.HasFlag(value);

    public static T AddFlag<T>(T enumValue, T value) where T : struct, Enum => From<T>(flagToUInt(enumValue) | flagToUInt(value));

    public static T RemoveFlag<T>(T enumValue, T value) where T : struct, Enum => From<T>(flagToUInt(enumValue) & ~flagToUInt(value));

    /// <summary>Each bit that is set, the lowest first.</summary>
    public static IEnumerable<T> GetFlags<T>(T enumValue) where T : struct, Enum =>
        Enumerable.Range(0, 32).Select(bit => flagToUInt(enumValue) & (1u << bit)).Where(bits => bits != 0).Select(From<T>);

    private static T From<T>(uint bits) => (T)Enum.ToObject(typeof(T), bits);
}
