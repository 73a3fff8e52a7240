namespace Tessaroon.Tools;

/// <summary>One of the values in a tuple, so that a key that stands beside a picture's name is told from it.</summary>
internal sealed record TuplePart(object Tuple, string Name)
{
    /// <summary>Tuples lie two deep at most, or a search might never end.</summary>
    public static object Of(object tuple, string name) => tuple is TuplePart { Tuple: TuplePart } ? tuple : new TuplePart(tuple, name);
}
