/*
 * Holds who the player is, the tokens and ids that a connection needs, and the names of linked
 * accounts, all as plain values that other code writes and reads. The setters only store: none
 * raises an event or checks its input, so a screen that shows one of these values must be
 * refreshed by its own means. OnSessionEnded resets the properties by reflection, except those
 * marked Kept, which carry over to the next login. The short id is the exception in storage, since
 * it lives in Settings and not in a field.
 */
namespace Tessaroon.Client;

public sealed partial class PlayerModel
{
    /// <summary>
    /// Both accessors of PlayerShrotId go through this key. With another spelling, an id that is
    /// already stored on a device would no longer be found.
    /// </summary>
    private const string ShortIdKey = "PlayerShrotId";

    /// <summary>
    /// Goes into the Settings key by which SetVipExpireTime looks up whether a reminder was shown,
    /// so it must be set before that call for the reminder to be matched to this player.
    /// </summary>
    public long ID { get; private set; }
    public string? Name { get; private set; }
    public string? ImageId { get; private set; }
    public long createTime { get; private set; }
    public int FreeCnTimes { get; private set; }
    public bool IsNewUser { get; private set; }
    public string? LocaleLanguage { get; private set; }
    public long LastLoginDate { get; private set; }
    public long LastLogoutDate { get; private set; }
    public string? UserEmail { get; private set; }
    public string? AccountAddress { get; private set; }
    public bool isSubAccount { get; private set; }
    public bool isStudio { get; private set; }
    public string? inviteCode { get; private set; }
    /// <summary>
    /// The open setter lets other code change the count directly. It is still reset with the
    /// session, because the reset takes each writable property that lacks Kept.
    /// </summary>
    public int serviceUnReadMsgCount { get; set; }
    public string? Uid { get; private set; }
    /// <summary>
    /// Kept spares this and the other marked values from the reset. Without it they would be
    /// overwritten with the null of a fresh PlayerModel when a session ends.
    /// </summary>
    [Kept] public string? token { get; private set; }
    [Kept] public string? lobbyToken { get; private set; }
    [Kept] public string? loginToken { get; private set; }
    [Kept] public string? extInfo { get; private set; }
    [Kept] public string? channelAction { get; private set; }
    [Kept] public string? channelId { get; private set; }
    [Kept] public string? appId { get; private set; }
    [Kept] public string? cpId { get; private set; }
    [Kept] public string? deviceId { get; private set; }
    [Kept] public string? invitedUser { get; private set; }
    public string? FBName { get; set; }
    public string? GoogleName { get; set; }
    public string? TwName { get; set; }
    public string? LineName { get; set; }
    public string? NaverName { get; set; }
    /// <summary>
    /// Unlike the other linked names it can be written from outside only through SetGameCenterName.
    /// </summary>
    public string? GameCenterName { get; private set; }
    public string? IsFB { get; set; }
    public string? IsGoogle { get; set; }
    public string? IsTw { get; set; }
    public string? IsLine { get; set; }
    public string? IsNaver { get; set; }

    /// <summary>Stays on the device until the next login writes it.</summary>
    [Kept]
    public string PlayerShrotId { get => Settings.GetText(ShortIdKey); set => Settings.Set(ShortIdKey, value); }

    /// <summary>
    /// A private setter does not shield ID from the session's reset: reflection counts it as
    /// writable and puts 0 back.
    /// </summary>
    public void SetUserID(long value) => ID = value;
    public void SetUserName(string? value) => Name = value;
    public void SetUserImage(string? value) => ImageId = value;
    public void SetCreateTime(long value) => createTime = value;
    public void SetFreeCnTimes(int value) => FreeCnTimes = value;
    public void SetIsNewUser(bool value) => IsNewUser = value;
    public void SetLocaleLanguage(string? value) => LocaleLanguage = value;
    public void SetLastLoginDate(long value) => LastLoginDate = value;
    public void SetLastLogoutDate(long value) => LastLogoutDate = value;
    public void SetUserEmail(string? value) => UserEmail = value;
    public void SetUserAccountAddress(string? value) => AccountAddress = value;
    public void SetSubAccount(bool value) => isSubAccount = value;
    public void SetStudio(bool value) => isStudio = value;
    public void SetInviteCode(string? value) => inviteCode = value;
    public void SetUid(string? value) => Uid = value;
    public void SetToken(string? value) => token = value;
    public void SetLobbyToken(string? value) => lobbyToken = value;
    public void SetLoginToken(string? value) => loginToken = value;
    public void SetExtInfo(string? value) => extInfo = value;
    public void SetChannelAction(string? value) => channelAction = value;
    public void SetChannelId(string? value) => channelId = value;
    public void SetAppId(string? value) => appId = value;
    public void SetCpId(string? value) => cpId = value;
    public void SetDeviceId(string? value) => deviceId = value;
    public void SetInvitedUser(string? value) => invitedUser = value;
    public void SetFBName(string? value) => FBName = value;
    public void SetGoogleName(string? value) => GoogleName = value;
    public void SetGameCenterName(string? value) => GameCenterName = value;
}
