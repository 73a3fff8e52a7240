/*
 * Turns round a whole array or a checked stretch of one; a null whole array becomes an empty span,
 * so nothing happens.
 */
namespace Tessaroon.Client;

/// <summary>Reverses arrays in place.</summary>
public static class ArrayHelper
{
    public static void ArrayReverse<T>(T[]? array) => array.AsSpan().Reverse();

    public static void ArrayReverse<T>(T[] array, int index, int length)
    {
        if (index < 0 || length < 0) throw new ArgumentException("参数错误");
        // Subtracting avoids the overflow that index + length could run into.
        if (length > array.Length - index) throw new ArgumentException("超过数组长度");
        Array.Reverse(array, index, length);
    }
}
