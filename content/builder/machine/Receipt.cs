using System.Text.Json;

namespace Tessaroon.Builder;

/// <summary>
/// What a job went by and what it left behind: the stamp of each file, each container with those that it needs, and those that
/// it needs if they exist.
/// </summary>
internal sealed record Receipt(
    string Inputs, Dictionary<string, string> Files, Dictionary<string, string[]> Containers, Dictionary<string, string[]> Mentions)
{
    public bool Holds(string inputs) => inputs == Inputs && Files.All(file => Disk.Stamp(file.Key) == file.Value);

    /// <summary>Receipts by job. Without a readable ledger everything is simply done again.</summary>
    public static Dictionary<string, Receipt> ReadLedger(string file)
    {
        try
        {
            return JsonSerializer.Deserialize<Dictionary<string, Receipt>>(File.ReadAllBytes(file)) ?? [];
        }
        catch (Exception error) when (error is IOException or JsonException)
        {
            return [];
        }
    }

    public static void WriteLedger(string file, IDictionary<string, Receipt> receipts) =>
        Disk.Write(file, JsonSerializer.SerializeToUtf8Bytes(receipts));
}
