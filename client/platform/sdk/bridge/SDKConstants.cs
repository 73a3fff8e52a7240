namespace Tessaroon.Client;

/// <summary>The numbers that the platform's SDK knows.</summary>
public static class SDKConstants
{
    public const int CODE_FAILED = -100;
    public const int CODE_EXCEPTION = 400;
    public const int CODE_TIMEOUT = 408;
    public const int CODE_USER_NOTFOUND = 494;
    public const int CODE_USER_HASBINDED = 635;
    public const int CODE_USER_NOTBINDED = 636;
    public const int CODE_LASTONE_NOTALLOW = 637;
    public const int CODE_CANCEL = 999;
    public const int CODE_HAVEONE_NOTALLOW = 1088;
    public const int CODE_SAMEUSER = 1099;

    public const int EVENT_CREATE_ROLE = 1000;
    public const int EVENT_LOGIN_GAME = 1001;
    public const int EVENT_LEVEL_UP = 1002;
    public const int EVENT_PAY = 1003;
    public const int EVENT_USERGUIDE_START = 1004;
    public const int EVENT_USERGUIDE_COMPLETE = 1005;
    public const int EVENT_CASTLE_LEVELUP = 1006;
    public const int EVENT_COMPLETE_SEASON = 1007;
    public const int EVENT_FIVESTAR_HERO = 1008;

    public const int TAG_GOOGLE = 0, TAG_FACEBOOK = 1, TAG_GAMECENTER = 2;
    public const int TYPE_GUEST_LOGIN = 1, TYPE_THIRD_LOGIN = 2;
    public const int FUNC_ONCREATE = 1, FUNC_INITACT = 2, FUNC_ONRESUME = 3, FUNC_ONNEWINTENT = 4, FUNC_ONSTART = 5;
    public const int NOTIFY_RESOURCE = 1, NOTIFY_ACTIVITY = 2, NOTIFY_STRENGTH = 3, NOTIFY_NORMAL = 4, COUNT_NOTIFYTYPE = 4;
    public const int DB_VERSION = 3;
    public const long TIME_RETRY_INTERVAL = 120_000;
}
