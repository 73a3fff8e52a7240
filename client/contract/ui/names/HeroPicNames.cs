namespace Tessaroon.Client;

/// <summary>The names of the pictures of heroes.</summary>
public static class HeroPicNames
{
    public const string hero_body_5_5105 = nameof(hero_body_5_5105);
}
