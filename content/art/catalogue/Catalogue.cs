/*
 * Finds the pictures by reflection: the first use of the class scans the assembly for
 * PictureSetAttribute, groups the marked types and static members by set name, and keeps the
 * sorted sets. Each named set hands Kit its members only when its drawings are first asked for.
 */
using System.Reflection;

namespace Tessaroon.Art;

/// <summary>Every picture of the game under its name "set/Name". Each kit names its set by a <see cref="PictureSetAttribute"/>.</summary>
public static class Catalogue
{
    private const BindingFlags Statics = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>In the order of their names.</summary>
    public static readonly IReadOnlyList<DrawingSet> Sets = [.. FindSets().OrderBy(set => set.Name, StringComparer.Ordinal)];

    public static DrawingSet? FindSet(string name) => Sets.FirstOrDefault(set => set.Name == name);

    public static Drawing? Find(string set, string name) => FindSet(set)?.Drawings.FirstOrDefault(drawing => drawing.Name == name);

    private static IEnumerable<DrawingSet> FindSets()
    {
        // Nested types are left out as members because GetTypes already returns them; otherwise
        // their marks would count twice.
        var marked =
            from type in typeof(Catalogue).Assembly.GetTypes().OrderBy(type => type.Name, StringComparer.Ordinal)
            from kit in type.GetMembers(Statics).Where(member => member is not Type).Prepend(type)
            from mark in kit.GetCustomAttributes<PictureSetAttribute>()
            select (Kit: kit, mark.Name);
        foreach (var set in marked.ToLookup(each => each.Name, each => each.Kit))
        {
            // Marks without a name share the null key, which a lookup accepts.
            if (set.Key is { } name) yield return new(name, () => set.SelectMany(Kit.Drawings));
            else foreach (var whole in set.SelectMany(Kit.Sets)) yield return whole;
        }
    }
}
