/*
 * Turns the details of a set's pictures into an XML index and back. When a set is packed, each
 * image is added under the name FileOf gives it, then the index that Write makes; on loading,
 * PictureSet hands that XML to Parse and finds each image through FileOf again. Line and Parse
 * must therefore agree on the attribute names.
 */
using System.Globalization;
using System.Xml.Linq;

namespace Tessaroon.Engine;

/// <summary>The list of a set's pictures. The set "…/icons" is the index "…/icons.xml" and files such as "…/icons/gem.png".</summary>
public static class PictureIndex
{
    public static string FileOf(string setPath, PictureInfo picture) =>
        AssetNames.Normalise($"{setPath}/{picture.Name}{picture.Extension}");

    /// <summary>Adds the pictures and their index.</summary>
    public static AssetContainerWriter AddPictureSet(
        this AssetContainerWriter writer, string setPath, IReadOnlyCollection<(PictureInfo Info, byte[] Encoded)> pictures)
    {
        foreach (var (info, encoded) in pictures) writer.Add(FileOf(setPath, info), encoded);
        return writer.Add(AssetNames.FileOf(setPath, AssetKind.PictureSet), Write(pictures.Select(picture => picture.Info)));
    }

    /// <summary>
    /// ToString breaks lines as the system does; the replacement makes the text the same on Windows
    /// and Linux.
    /// </summary>
    public static string Write(IEnumerable<PictureInfo> pictures) =>
        new XElement("Pictures", pictures.Select(Line)).ToString().ReplaceLineEndings("\n");

    /// <summary>A broken line is logged and left out.</summary>
    public static List<PictureInfo> Parse(byte[] xml, string file)
    {
        var pictures = new List<PictureInfo>();
        foreach (var line in Element.Parse(xml, file).Children)
        {
            // The entry is added only once all its attributes are read, so a failure leaves no
            // half-filled picture.
            line.Place.Guard(() => pictures.Add(new(line.Need("name"), Numbers.Pair(line.Need("size")), Numbers.One(line["density"] ?? "1"))
            {
                // These fallbacks override the defaults in PictureInfo, so change both together.
                Pivot = Numbers.Pair(line["pivot"] ?? "0.5"),
                Margins = Numbers.Sides(line["margins"] ?? "0"),
                Extension = line["extension"] ?? ".png",
            }));
        }
        return pictures;
    }

    private static XElement Line(PictureInfo picture) => new("Picture",
        new XAttribute("name", picture.Name),
        new XAttribute("size", Join(picture.Size.X, picture.Size.Y)),
        new XAttribute("density", picture.Density),
        new XAttribute("pivot", Join(picture.Pivot.X, picture.Pivot.Y)),
        new XAttribute("margins", Join(picture.Margins.Left, picture.Margins.Top, picture.Margins.Right, picture.Margins.Bottom)),
        new XAttribute("extension", picture.Extension));

    /// <summary>
    /// Invariant, because a German system would otherwise write 0.5 as "0,5"; a centred pivot gives
    /// "0.5 0.5".
    /// </summary>
    private static string Join(params float[] numbers) =>
        string.Join(' ', numbers.Select(each => each.ToString(CultureInfo.InvariantCulture)));
}
