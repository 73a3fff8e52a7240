namespace Tessaroon.Client;

/// <summary>Gems, bread, iron and raid flags at the top of the shop. Each explains itself at a tap.</summary>
public sealed class ShopCounters : ShopCell
{
    private const float Below = -0.7f;

    [Child("GameButton_Gem/Text")] private readonly Text _textGemNum = null!;
    [Child("GameButton_Gem/Icon")] private readonly Transform _imageGem = null!;
    [Child("GameButton_Food/Text")] private readonly Text _textFoodNums = null!;
    [Child("GameButton_Mineral/Text")] private readonly Text _textMineralNums = null!;
    [Child("GameButton_RaidEnergy/Text")] private readonly Text _textRaidEnergy = null!;

    public Vector2 GemPosition => _imageGem.WorldPosition;

    /// <summary>Gems that the player owns and the counter does not show yet.</summary>
    [NotCopied]
    public long HeldGems
    {
        get;
        set
        {
            field = Math.Max(value, 0);
            Refresh();
        }
    }

    private static PlayerModel Player => PlayerModel.Instance;

    public void Refresh()
    {
        _textGemNum.Value = NumHelper.ToNumberString(Math.Max(Player.Gem - HeldGems, 0));
        _textFoodNums.Value = NumHelper.ToNumberString(Player.Food);
        _textMineralNums.Value = NumHelper.ToNumberString(Player.Mineral);
        _textRaidEnergy.Value = $"{Player.RaidEnergy}/{Player.Max_RaidEnergy}";
    }

    protected override void Connect()
    {
        Explain("GameButton_Gem", "Gems", -0.7f, () => 0);
        Explain("GameButton_Food", "Food", 0.7f, () => Player.Max_Food);
        Explain("GameButton_Mineral", "Iron", 0, () => Player.Max_Mineral);
        Explain("GameButton_RaidEnergy", "RaidEnergy", 0, () => Player.Max_RaidEnergy);
    }

    private void Explain(string counter, string name, float aside, Func<long> most)
    {
        var button = SceneObject.Find<GameButton>(counter)!;
        button.Clicked += () => RewardDetails.ShowWords(
            $"ui_tips_title_{name}", $"ui_tips_content_{name}", button.Transform.WorldPosition + new Vector2(aside, Below),
            NumHelper.ToNumberString(most()));
    }
}
