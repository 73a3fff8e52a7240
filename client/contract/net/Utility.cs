/*
 * Compares numbers within a fixed tolerance and lists element by element, and copies, merges and
 * shuffles collections. RandomOrder takes its Random from the caller, so the same seed repeats an
 * order.
 */
using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Tessaroon.Client;

/// <summary>Comparisons with a tolerance, and small operations on lists.</summary>
public static class Utility
{
    public const float FLOAT_PRECISION = 1e-7f;
    public const double DOUBLE_PRECISION = 1e-15;

    /// <summary>Gives what stands for both.</summary>
    public delegate T MergeDelegate<T>(T earlier, T later);

    public static bool IsEqual(float a, float b) => IsEqualZero(a - b);

    public static bool IsEqual(double a, double b) => IsEqualZero(a - b);

    public static bool IsEqualZero(float value) => Math.Abs(value) < FLOAT_PRECISION;

    public static bool IsEqualZero(double value) => Math.Abs(value) < DOUBLE_PRECISION;

    public static bool IsEqual<T>(IList<T> a, IList<T> b) => a.SequenceEqual(b);

    public static long GenLongGUID() => BinaryPrimitives.ReadInt64LittleEndian(Guid.NewGuid().ToByteArray());

    public static int GetCharCount(string text, char character) => text.AsSpan().Count(character);

    public static void CopyArray<T>(T[]? from, ref T[]? to)
    {
        // With equal lengths the target array is overwritten, and others who hold it see the new
        // values. Otherwise the target becomes a new array, or null for a null source.
        if (from is not null && from.Length == to?.Length) from.CopyTo(to, 0);
        else to = from?.ToArray();
    }

    public static void MergeList<T>(List<T> list, Func<T, T, bool> equal, MergeDelegate<T> merge)
    {
        for (var later = 1; later < list.Count; later++)
        {
            var element = list[later];
            var earlier = list.FindIndex(0, later, each => equal(each, element));
            if (earlier < 0) continue;
            list[earlier] = merge(list[earlier], element);
            // Removal moves the next element into this place, and the decrement makes the loop
            // visit it. If letters are compared and numbers added, a1 b1 a2 b2 becomes a3 b3.
            list.RemoveAt(later--);
        }
    }

    public static void RandomOrder<T>(List<T> list, Random random)
    {
        var elements = CollectionsMarshal.AsSpan(list);
        // The bound i + 1 is exclusive, so an element may also stay in place, which an even
        // shuffle needs.
        for (var i = elements.Length - 1; i > 0; i--) Swap(ref elements[i], ref elements[random.Next(i + 1)]);
    }

    public static void Swap<T>(ref T a, ref T b) => (a, b) = (b, a);
}
