namespace Tessaroon.Client;

/// <summary>A strip of bread, zest and raid flags for the top of a window. Its owner calls <see cref="UpdateEnergy"/>.</summary>
public sealed class PlayerEnergyScript : Component
{
    public const string Template = "WorldMap/PlayerEnergy";

    private static readonly Vector2 LeftBelow = new(-0.35f, -0.8f), RightBelow = new(0.4f, -0.8f);

    [Child("Rect_Food")] private readonly GameButton GameButton_Food = null!;
    [Child("Rect_Food/Slider_SliderFood")] private readonly Slider foodCollectSlider = null!;
    [Child("Rect_Food/Text_FoodNums")] private readonly Text foodText = null!;
    [Child("Rect_Serum", Optional = true)] private readonly GameButton? GameButton_Serum = null;
    [Child("Rect_Serum/Text_SerumNums", Optional = true)] private readonly Text? serumText = null;
    [Child("Rect_RaidEnergy")] private readonly GameButton GameButton_RaidEnergy = null!;
    [Child("Rect_RaidEnergy/Num")] private readonly Text energyText = null!;
    [Child("Rect_RaidEnergy/Plus")] private readonly GameButton plus = null!;

    private static PlayerModel Player => PlayerModel.Instance;

    public void Init()
    {
        Explain(GameButton_Food, "ui_tips_title_Food", "ui_tips_content_Food", LeftBelow);
        Explain(GameButton_Serum, "ui_tips_title_serum", "ui_tips_text_Serum", LeftBelow);
        Explain(GameButton_RaidEnergy, "ui_tips_title_RaidEnergy", "ui_tips_content_RaidEnergy", RightBelow);
        plus.Clicked += () => Window_OutOfPveEnergyScript.Show(new(EnergyType.PvpEnergy));
        UpdateEnergy();
    }

    public void UpdateEnergy()
    {
        foodText.Value = NumHelper.ToNumberString(Player.Food);
        foodCollectSlider.Value = (float)Player.Food / Math.Max(Player.Max_Food, 1);
        serumText?.Value = NumHelper.ToNumberString(Player.Serum);
        energyText.Value = CommonUtil.TextOf("raids_rank_panel_desc_002", Player.RaidEnergy, GameConstants.INIT_TOKEN_PVP_PRE.Value);
    }

    private static void Explain(GameButton? counter, string title, string text, Vector2 offset) =>
        counter?.Clicked += () => RewardDetails.ShowWords(title, text, counter.Transform.WorldPosition + offset, Player.Max_Food);
}
