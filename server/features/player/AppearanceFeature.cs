namespace Tessaroon.Server;

/// <summary>A player's name, head picture, frame and pin. Changing them is free.</summary>
internal sealed class AppearanceFeature : IFeature
{
    private const int ForEverybody = 1;

    public void Register(Registry on)
    {
        on.Request<CSChangeName>(Rename, refused: (_, code) => new SCChangeName { result = false, errorCode = code });
        on.Request<CSChangeAvatar>(Dress, refused: _ => new SCChangeAvatar { result = false });
    }

    private static void Rename(Player player, CSChangeName request)
    {
        player.RefuseWithout(Standing.ChangeOfLooks);
        var name = string.Join(' ', (request.name ?? "").Split(default(char[]), StringSplitOptions.RemoveEmptyEntries));
        var rows = GameRows.Shipped;
        var fault = NameRules.Judge(name, rows.ValueOf(GameConstants.PLAYER_NAME_CHARACTER_NUMBER), rows.Of<ConfFilterWord>());
        Refusal.Unless(fault == NameFault.None, (int)fault);
        player.Get<Profile>().Name = name;
        player.Update.name = name;
        player.Push(new SCChangeName { result = true });
        player.Did(new LooksChanged());
    }

    private static void Dress(Player player, CSChangeAvatar request)
    {
        player.RefuseWithout(Standing.ChangeOfLooks);
        var profile = player.Get<Profile>();
        if (request.avatarSn != AvatarParts.SamePicture)
        {
            profile.Head = Owned(player, request.avatarSn, AvatarParts.Picture);
            player.Update.imageId = player.FaceAddress();
        }

        if (request.avatarInfoSpecified)
        {
            var frame = Owned(player, AvatarParts.FrameOf(request.avatarInfo), AvatarParts.Frame);
            var pin = AvatarParts.PinOf(request.avatarInfo);
            profile.AvatarInfo = AvatarParts.Pack(frame, pin == AvatarParts.NoPin ? pin : Owned(player, pin, AvatarParts.Pin));
            player.Update.avatarInfo = profile.AvatarInfo;
        }

        player.Push(new SCChangeAvatar { result = true });
        player.Did(new LooksChanged());
    }

    private static int Owned(Player player, int sn, int kind)
    {
        var row = GameRows.Shipped.Get<ConfHeadPhoto>(sn);
        var isOwned = row?.ownType == ForEverybody || player.Get<Wardrobe>().Owned.ContainsKey(sn);
        Refusal.Unless(row?.type == kind && isOwned, "avatar_not_owned");
        return sn;
    }
}
