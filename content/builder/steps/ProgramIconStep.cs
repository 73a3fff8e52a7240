using Tessaroon.Art;

namespace Tessaroon.Builder;

/// <summary>The icon beside the program, and the one inside its file on Windows, drawn for each size in which the system shows it.</summary>
public sealed class ProgramIconStep : IBuildStep
{
    private const int HeadSize = 6, EntrySize = 16;

    private static readonly int[] Sizes = [16, 20, 24, 32, 40, 48, 64, 128, 256];

    public IEnumerable<Job> Jobs(string sources) =>
    [
        new("program icon", output =>
        {
            var drawings = Array.ConvertAll(Sizes, size => ProgramIcon.Icon with { Density = (float)size / ProgramIcon.Size });
            var pictures = Array.ConvertAll(Pictures.Render(drawings, output.Cache), each => each.Encoded);
            output.SaveRendered("program/Tessaroon.ico", Pack(pictures));
            output.SaveRendered("program/Tessaroon.png", pictures[^1]);
        }),
    ];

    private static byte[] Pack(byte[][] pictures)
    {
        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        writer.Write([0, 0, 1, 0, (byte)Sizes.Length, 0]);
        var start = HeadSize + EntrySize * Sizes.Length;
        foreach (var (size, picture) in Sizes.Zip(pictures))
        {
            // A byte cannot hold 256, so 0 stands for it. One colour plane, 32 bits to a pixel.
            writer.Write([(byte)size, (byte)size, 0, 0, 1, 0, 32, 0]);
            writer.Write(picture.Length);
            writer.Write(start);
            start += picture.Length;
        }

        foreach (var picture in pictures) writer.Write(picture);
        return file.ToArray();
    }
}
