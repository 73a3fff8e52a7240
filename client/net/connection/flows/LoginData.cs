using System.Text.Encodings.Web;
using System.Text.Json;

namespace Tessaroon.Client;

/// <summary>The credentials of a login message. No record, whose text would show them.</summary>
public sealed class LoginData
{
    private static readonly JsonSerializerOptions Plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public string? uid { get; init; }
    public string? token { get; init; }
    public string? fbId { get; init; }
    public string? ptToken { get; init; }

    public string ToJson() => JsonSerializer.Serialize(this, Plain);
}
