using System.Text;

namespace Tessaroon.Engine;

/// <summary>An asset that is handed over as it was packed.</summary>
public sealed class TextFile(string name, byte[] bytes)
{
    public string Name => name;
    public byte[] Bytes => bytes;
    public string Text => field ??= Decode(bytes);

    internal static string Decode(byte[] bytes) => Encoding.UTF8.GetString(bytes).TrimStart('\uFEFF');
}
