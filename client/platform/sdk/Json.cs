using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Tessaroon.Client;

/// <summary>The JSON of the SDK and the web services, in which a number may come as a text and a text as a number.</summary>
internal static class Json
{
    private static readonly JsonSerializerOptions Plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>Null for what is no JSON.</summary>
    public static JsonNode? Parse(string text)
    {
        try
        {
            return JsonNode.Parse(text, documentOptions: new() { AllowDuplicateProperties = false });
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>Compact, and with letters as they are.</summary>
    public static string Write(JsonNode node) => node.ToJsonString(Plain);

    public static string? Text(JsonNode? record, string field) => ((record as JsonObject)?[field] as JsonValue)?.ToString();

    public static long? Number(JsonNode? record, string field) =>
        long.TryParse(Text(record, field), CultureInfo.InvariantCulture, out var number) ? number : null;
}
