namespace Tessaroon.Client;

/// <summary>The player at one of the moments that the SDK counts, which <paramref name="Event"/> names.</summary>
public sealed record RoleInfo(int Event, HelpSeeker Role, long Balance, string PartyName, int CompleteSeason, int FiveStarHero)
{
    private const string Vip = "1";

    public (string Amount, string Currency, string GoodsName, string TransId) Pay { get; init; } = ("", "", "", "");

    /// <inheritdoc cref="HelpSeeker.Arguments"/>
    public object?[] Arguments =>
    [
        $"{Balance}", $"{Role.CastleLevel}", $"{Role.CreateTime}", GlobalConstants.ClientVersion, PartyName,
        Role.UserId, $"{Role.RoleId}", Role.RoleName, $"{Role.RoleLevel}", Vip, GlobalConstants.ZoneId, GlobalConstants.ZoneName,
        Pay.Amount, Pay.Currency, Pay.GoodsName, Pay.TransId, Event, $"{Role.TotalCost}", $"{CompleteSeason}", $"{FiveStarHero}",
    ];
}
