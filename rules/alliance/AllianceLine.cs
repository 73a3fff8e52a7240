using System.Text.Json;

namespace Tessaroon.Rules;

/// <summary>What the game says in an alliance's room. A chat message carries it as JSON.</summary>
/// <param name="Type">A key of <see cref="ConfAllianceNotice"/>, or one of the commands below.</param>
/// <param name="Params">Texts and numbers, or with <see cref="AllianceNotices"/> an <see cref="Attacker"/> each.</param>
public sealed record AllianceLine(string Type, IReadOnlyList<object>? Params = null)
{
    public const string SetNewNotice = "SetNewNotice", RemoveNotice = "RemoveNotice";

    private static readonly JsonSerializerOptions Format = new(JsonSerializerDefaults.Web)
    {
        RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true,
    };

    /// <exception cref="JsonException">It is no such line.</exception>
    public static AllianceLine Parse(string json) =>
        JsonSerializer.Deserialize<AllianceLine>(json, Format) ?? throw new JsonException("An alliance line is missing.");

    public string ToJson() => JsonSerializer.Serialize(this, Format);

    /// <summary>The attackers of a line that was read, from the best on. A place without one is null.</summary>
    /// <exception cref="JsonException">One of them has no name or damage.</exception>
    public IEnumerable<Attacker?> ReadAttackers() =>
        from each in Params ?? []
        select each is JsonElement { ValueKind: JsonValueKind.Object } record && record.GetPropertyCount() > 0
            ? record.Deserialize<Attacker>(Format)
            : null;

    /// <summary>Both are shown as they come, so a server may send a damage of any form.</summary>
    public sealed record Attacker(object Name, object Damage);
}
