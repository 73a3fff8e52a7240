using System.Text;
using Tessaroon.Art;
using Tessaroon.Engine;

namespace Tessaroon.Builder;

/// <summary>Turns drawings into the pictures of a set. Only one whose strokes the cache has not seen is painted.</summary>
public static class Pictures
{
    /// <param name="code">
    /// Names the drawings and the code that they come from, if that is known: while it is the same, not even their strokes are noted.
    /// </param>
    public static (PictureInfo Info, byte[] Encoded)[] Render(IReadOnlyList<Drawing> drawings, RenderCache cache, string? code = null)
    {
        var identities = code is null
            ? Identities(drawings)
            : Encoding.UTF8.GetString(cache.Get(code, () => Encoding.UTF8.GetBytes(string.Join('\n', Identities(drawings))))).Split('\n');
        return ForEach(drawings, (drawing, i) => (InfoOf(drawing), cache.Get(identities[i], () => Record(drawing, each => each.ToPng()))));
    }

    public static (PictureInfo Info, byte[] Encoded)[] Render(DrawingSet set, RenderCache cache) =>
        Render(set.Drawings, cache, $"set {set.Name} {RenderCache.CodeOf(typeof(Catalogue))}");

    private static string[] Identities(IReadOnlyList<Drawing> drawings) =>
        ForEach(drawings, (drawing, _) => Record(drawing, each => each.Identity()));

    private static T Record<T>(Drawing drawing, Func<Recording, T> use)
    {
        using var recording = new Recording(drawing);
        return use(recording);
    }

    private static PictureInfo InfoOf(Drawing drawing) => new(drawing.Name, new(drawing.Width, drawing.Height), drawing.Density)
    {
        Pivot = new(drawing.Pivot.X, drawing.Pivot.Y),
        Margins = new(Left: drawing.Margins.Left, Top: drawing.Margins.Top, Right: drawing.Margins.Right, Bottom: drawing.Margins.Bottom),
    };

    private static T[] ForEach<T>(IReadOnlyList<Drawing> drawings, Func<Drawing, int, T> make)
    {
        var results = new T[drawings.Count];
        Work.Each(drawings.Index(), each =>
        {
            try
            {
                results[each.Index] = make(each.Item, each.Index);
            }
            catch (Exception error)
            {
                throw new BuildError(each.Item.Name, error);
            }
        });
        return results;
    }
}
