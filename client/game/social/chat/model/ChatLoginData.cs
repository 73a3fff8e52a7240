using System.Text.Json.Nodes;

namespace Tessaroon.Client;

/// <summary>What the chat login says about the player.</summary>
public sealed record ChatLoginData(string? name, string? imageId, int level, int medal, long avatarInfo)
{
    public string ToJson() => Json.Write(new JsonObject
    {
        [nameof(name)] = name,
        [nameof(imageId)] = imageId,
        [nameof(level)] = level,
        [nameof(medal)] = medal,
        [nameof(avatarInfo)] = avatarInfo,
    });
}
