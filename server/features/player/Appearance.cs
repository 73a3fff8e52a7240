namespace Tessaroon.Server;

/// <summary>A player's name, head picture, frame and pin. Each change is checked, and tells the player's own client.</summary>
internal static class Appearance
{
    private const int ForEverybody = 1;

    /// <exception cref="Refusal">With a <see cref="NameFault"/> as its code.</exception>
    public static void TakeName(Player player, string? text)
    {
        player.RefuseWithout(PlayerAuthority.NICKNAME_AVATAR_CHANGE);
        var name = string.Join(' ', (text ?? "").Split(default(char[]), StringSplitOptions.RemoveEmptyEntries));
        var rows = GameRows.Shipped;
        var fault = NameRules.Judge(name, rows.ValueOf(GameConstants.PLAYER_NAME_CHARACTER_NUMBER), rows.Of<ConfFilterWord>());
        Refusal.Unless(fault == NameFault.None, fault);
        player.Get<Profile>().Name = name;
        player.Update.name = name;
    }

    public static void TakePicture(Player player, int sn)
    {
        RefuseIfNotOwned(player, sn, AvatarParts.Picture);
        player.Get<Profile>().Head = sn;
        player.Update.imageId = player.FaceAddress();
    }

    public static void TakeFrame(Player player, int sn)
    {
        RefuseIfNotOwned(player, sn, AvatarParts.Frame);
        SetInfo(player, AvatarParts.Pack(sn, AvatarParts.PinOf(player.Get<Profile>().AvatarInfo)));
    }

    /// <summary>Also <see cref="AvatarParts.NoPin"/>.</summary>
    public static void TakePin(Player player, int sn)
    {
        if (sn != AvatarParts.NoPin) RefuseIfNotOwned(player, sn, AvatarParts.Pin);
        SetInfo(player, AvatarParts.Pack(AvatarParts.FrameOf(player.Get<Profile>().AvatarInfo), sn));
    }

    private static void SetInfo(Player player, long info) => player.Update.avatarInfo = player.Get<Profile>().AvatarInfo = info;

    private static void RefuseIfNotOwned(Player player, int sn, int kind)
    {
        player.RefuseWithout(PlayerAuthority.NICKNAME_AVATAR_CHANGE);
        var row = GameRows.Shipped.Get<ConfHeadPhoto>(sn);
        var isOwned = row?.ownType == ForEverybody || player.Get<Wardrobe>().Owned.ContainsKey(sn);
        Refusal.Unless(row?.type == kind && isOwned, "avatar_not_owned");
    }
}
