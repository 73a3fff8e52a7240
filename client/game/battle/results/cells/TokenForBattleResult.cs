using System.Collections;

namespace Tessaroon.Client;

/// <summary>Experience, bread, iron or people after a level.</summary>
public sealed class TokenForBattleResult : ResultToken
{
    public const string Template = "Window_BattleResult/TokenForBattleResult";

    private const float CountSeconds = 2, GlowAfter = 0.3f;

    /// <summary>These two mark a new level of the player.</summary>
    public ClipPlayer? Animation;

    public SceneObject? Rect_Effect;

    protected override bool Ticks => Kind == TokenKind.Exp && WindowManager.IsActive(WindowType.Window_BattleResult);

    public static TokenForBattleResult GetTokenItem(SceneObject parent) => CellTemplates.Add<TokenForBattleResult>(Template, parent);

    public void InitUI(string iconName, long num, bool isshoweffect, bool showNum)
    {
        Rect_Effect?.Active = false;
        var kind = TokenKind.Of(iconName, TokenKind.Exp, TokenKind.Food, TokenKind.Mineral, TokenKind.Recruit);
        Show(iconName, kind, num, isshoweffect ? CountSeconds : 0);
        Text_Nums.SceneObject.Active = showNum || Rect_Full.Active;
        if (isshoweffect && kind == TokenKind.Exp) StartRoutine(PlayLevelUpEffect());
    }

    /// <summary>Counts bread or iron on to what a film has made of it.</summary>
    [Uncalled]
    public void ShowAdReward()
    {
        if (Kind != TokenKind.Food && Kind != TokenKind.Mineral) return;
        Count(tokennum, (long)(tokennum * GameConstants.LEVEL_FIRST_PASS_AD_BONUS_PARAM.Value), CountSeconds);
    }

    private IEnumerator PlayLevelUpEffect()
    {
        yield return Wait.Seconds(GlowAfter);
        yield return Wait.Until(() => !IsInLevelBefore);
        if (!PlayerModel.Instance.IsLevelUp) yield break;
        Animation?.Play("Rise");
        Rect_Effect?.Active = true;
    }
}
