/*
 * Turns groups of points, which an heir or owner puts into a dictionary, into red lines on the
 * screen and tab-separated rows on the clipboard. GeneratePoint writes a row for each point and
 * GeneratePath one for each path, and both derive the point ids in the same way, so the two tables
 * fit together. Each copy replaces the clipboard's text, so one table has to be pasted before the
 * next is made.
 */
using System.Globalization;

namespace Tessaroon.Client;

/// <summary>Draws groups of points as red lines, and copies them to the clipboard as rows of a table.</summary>
public abstract class PointExport : Graphic
{
    /// <summary>
    /// Path 3 numbers its points from 300, so a group must stay within 100 points, or its ids run
    /// into those of path 4.
    /// </summary>
    private const int IdsInAGroup = 100;
    private const float HalfLine = 2;
    private const string StartName = "Playstart";

    private static readonly int[] TwoTriangles = [0, 1, 2, 1, 2, 3];

    [NotCopied]
    public Dictionary<int, List<Transform>> pathPointDict { get; } = [];

    public static void Copy(string data)
    {
        Clipboard.Text = data;
        Log.Info("拷贝数据成功.");
    }

    public void GeneratePoint() => Export(
        from path in pathPointDict
        from point in path.Value.Index()
        let place = point.Item.LocalPosition
        select string.Create(CultureInfo.InvariantCulture, $"{path.Key * IdsInAGroup + point.Index}\t{place.X}\t{place.Y}"));

    public void GeneratePath() => Export(
        from path in pathPointDict
        let start = Math.Max(path.Value.FindLastIndex(point => point.SceneObject.Name == StartName), 0)
        select $"{path.Key}\t{start}\t{string.Join(',', Enumerable.Range(path.Key * IdsInAGroup, path.Value.Count))}");

    public override void Draw(Brush brush)
    {
        foreach (var points in pathPointDict.Values)
        {
            for (var i = 1; i < points.Count; i++)
            {
                DrawLine(brush, Transform.WorldToLocal(points[i - 1].WorldPosition), Transform.WorldToLocal(points[i].WorldPosition));
            }
        }
    }

    private static void DrawLine(Brush brush, Vector2 from, Vector2 to)
    {
        // A line without length has no direction, and normalizing it would give corners that are
        // not numbers.
        if (from == to) return;
        var side = Vector2.Normalize(new(from.Y - to.Y, to.X - from.X)) * HalfLine;
        brush.Triangles(null, [Red(from - side), Red(from + side), Red(to - side), Red(to + side)], TwoTriangles);

        static BrushPoint Red(Vector2 place) => new(place, default, Colour.FromBytes(255, 0, 0));
    }

    private static void Export(IEnumerable<string> lines)
    {
        var text = string.Concat(lines.Select(line => line + "\t\r\n"));
        if (text == "") Log.Error("没有数据.");
        else Copy(text);
    }
}
