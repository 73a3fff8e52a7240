namespace Tessaroon.Client;

/// <summary>The decorations of the player's head picture: the chosen background and pin, and those that were bought.</summary>
public sealed class PlayerAvatarModel : Singleton<PlayerAvatarModel>, ISessionState
{
    private const int DefaultBackground = 101;
    private const int Free = 1;
    private const int ForSale = 2;

    private readonly List<int> bought = [];

    /// <summary>The background's id in bits 32 to 47, the pin's in bits 48 to 63.</summary>
    public long AvatarInfo { get; private set; }

    public static int BackgroundOf(long avatarInfo) => AvatarParts.FrameOf(avatarInfo);

    public static int PinOf(long avatarInfo) => AvatarParts.PinOf(avatarInfo);

    public void SetAvatarInfo(long info) => AvatarInfo = info;

    public long GetAcatarBgId() => BackgroundOf(AvatarInfo) is > 0 and var id ? id : DefaultBackground;

    public long GetAcatarPinId() => PinOf(AvatarInfo);

    public bool IsAcatarOwned(int sn) => bought.Contains(sn);

    /// <summary>Whether this is the player's head picture, whose address ends in its row.</summary>
    public bool Wears(ConfHeadPhoto picture) =>
        PlayerModel.Instance.ImageId?.EndsWith($"/{picture.sn}.png", StringComparison.Ordinal) == true;

    /// <summary>What the player may choose of a kind: the latest purchase first, the free ones last.</summary>
    public List<ConfHeadPhoto> GetConfHeadPhotos(int type) =>
    [
        .. Enumerable.Reverse(bought).Select(ConfHeadPhoto.Get).OfType<ConfHeadPhoto>()
            .Where(row => row.type == type && row.ownType == ForSale),
        .. ConfHeadPhoto.array.Where(row => row.type == type && row.ownType == Free),
    ];

    public void HeadSprite(Image image) => CommonUtil.GetPlayerIcon(image, PlayerModel.Instance.ImageId);

    public Sprite? HeadBgSprite() => CommonUtil.HeadBackground((int)GetAcatarBgId());

    public Sprite? HeadRingSprite() => CommonUtil.HeadRing((int)GetAcatarBgId());

    public Sprite? HeadPinSprite() => CommonUtil.HeadPin(PinOf(AvatarInfo));

    /// <summary>Adds to what is owned, in the order of purchase.</summary>
    public void SetAcatarInfoList(IEnumerable<DBuyAvatar> purchases)
    {
        foreach (var purchase in purchases.OrderBy(purchase => purchase.ownTime))
            if (!IsAcatarOwned(purchase.avatarSn)) bought.Add(purchase.avatarSn);
    }

    public void ClearAcatarInfoList() => bought.Clear();

    public void OnSessionEnded()
    {
        AvatarInfo = 0;
        bought.Clear();
    }
}
