using System.Globalization;

namespace Tessaroon.Client;

public static partial class CommonUtil
{
    /// <summary>Goes by what is on the screen: below a hidden parent it hides nothing. See <see cref="Extend.SetActiveIfNeed"/>.</summary>
    public static void SetActive(SceneObject? target, bool active)
    {
        if (target.IsAlive && target.ActiveInHierarchy != active) target.Active = active;
    }

    /// <summary>How far beyond either end of a recycling list rows are given back and made.</summary>
    public static (float Recycle, float Create) GetSuperListViewInitParam() => (400, 300);

    /// <summary>Only the server knows the power of another player's team.</summary>
    public static int GetTeamPowerByHeros(IEnumerable<DMatchHero> matchHeroes) => 0;

    public static Sprite? GetBattleHeroFrame(int relation)
    {
        var colour = relation switch { 1 => "red", 2 => "green", 4 => "purple", 5 => "gold", _ => "blue" };
        return GameIcon.Of(IconType.HeroFrame, $"icon_hero_frame_{colour}_01");
    }

    /// <summary>What the account service calls the purpose of a mailed code.</summary>
    public static int GetVerifyType(LoginBtnType loginBtnType) =>
        loginBtnType switch { LoginBtnType.Register => 12, LoginBtnType.BindEmail => 13, _ => 11 };

    /// <summary>What a notch takes from the top and from the bottom of the screen.</summary>
    public static (float Top, float Bottom) GetSafeAreaValue() =>
        SDKManager.Instance.IsDriftScreen() && SDKManager.Instance.SafeArea().Split('&') is [var top, var bottom, ..]
            ? (float.Parse(top, GlobalConstants.cultureF), float.Parse(bottom, GlobalConstants.cultureF))
            : (0, 0);

    public static int CreateRandSeed() => Guid.NewGuid().GetHashCode();

    /// <summary>"1.0.9.1" is 1000009001. Only versions with as many parts compare by it: see <see cref="CompareVersions"/>.</summary>
    public static long GetClientVersion(string version) =>
        long.Parse(string.Concat(PartsOf(version).Select(part => $"{part:D3}")), CultureInfo.InvariantCulture);
}
