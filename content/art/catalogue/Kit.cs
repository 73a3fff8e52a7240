using System.Reflection;

namespace Tessaroon.Art;

/// <summary>Finds what a kit holds, so that a new picture is one field and no list.</summary>
public static class Kit
{
    /// <summary>The values of the public static fields that are a <typeparamref name="T"/> or a row of them.</summary>
    public static IEnumerable<T> Fields<T>(Type kit) => kit.GetFields(BindingFlags.Public | BindingFlags.Static)
        .SelectMany(each => each.GetValue(null) switch
        {
            T one => [one],
            IEnumerable<T> several => several,
            _ => [],
        });
}
