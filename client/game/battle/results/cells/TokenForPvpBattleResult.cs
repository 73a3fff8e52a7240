namespace Tessaroon.Client;

/// <summary>The loot of a raid, with its name.</summary>
public sealed class TokenForPvpBattleResult : ResultToken
{
    public const string Template = "Window_BattleResult/TokenForPvpBattleResult";

    private const float CountSeconds = 1;

    [Child("Name")] private readonly Text Text_Name = null!;

    protected override bool Ticks => Kind == TokenKind.Food;

    /// <summary>A raid offers no more than fits in, so a store that is full afterwards has cut it.</summary>
    protected override bool IsCut(long have, long most) => have >= most;

    public static TokenForPvpBattleResult GetTokenItem(SceneObject parent) => CellTemplates.Add<TokenForPvpBattleResult>(Template, parent);

    public void InitUI(string iconName, long num, bool isshoweffect)
    {
        var kind = TokenKind.Of(
            iconName, TokenKind.Exp, TokenKind.Food, TokenKind.Mineral, TokenKind.Recruit, TokenKind.Ore, TokenKind.Serum);
        SceneObject.Name = iconName;
        Text_Name.Value = kind?.Name ?? "";
        Show(iconName, kind, num, isshoweffect ? CountSeconds : 0);
    }
}
