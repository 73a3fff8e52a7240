namespace Tessaroon.Client;

/// <summary>The level that the player is working on, and its bar.</summary>
public sealed class PassHeader : ShopCell
{
    private const string Star = "Ui_battlepass_frame_003";
    private const int FlyingStars = 10;

    [Child("Slider_Exp")] private readonly Slider Slider_Exp = null!;
    [Child("Slider_Exp")] private readonly SliderProgress SliderProgress_Exp = null!;
    [Child("Slider_Exp/Text")] private readonly Text Text_Exp = null!;
    [Child("Image_Icon")] private readonly Transform Image_Exp = null!;
    [Child("GameButton_Exp")] private readonly GameButton GameButton_Exp = null!;
    [Child("Image_Level")] private readonly GameButton GameButton_Level = null!;
    [Child("Image_Level/Text_Level")] private readonly Text Text_Level = null!;
    private DelayedCall? settling;
    private int m_NextLevel, m_CurExp;

    private static BattlePassData? Pass => BattlePassModel.Instance.BattlePassData;

    public void Draw()
    {
        settling?.Cancel();
        SliderProgress_Exp.Stop();
        if (Pass is not { } pass) return;
        var needed = pass.NextLevel.ReqExp;
        Text_Level.Value = $"{(needed == 0 ? pass.Level : pass.Level + 1)}";
        Text_Exp.Value = needed == 0 ? GameText.Of("ui_battlepass_expbar_txt_maxlevel") : $"{pass.Exp}/{needed}";
        Slider_Exp.Value = needed == 0 ? 1 : (float)pass.Exp / needed;
        Remember(pass);
    }

    /// <summary>Fills the bar once for each level that was passed since it was drawn.</summary>
    public void UpdateLevel()
    {
        if (Pass is not { } pass || (pass.Level + 1 == m_NextLevel && pass.Exp == m_CurExp)) return;
        var levels = Enumerable.Range(m_NextLevel, Math.Max(0, pass.Level + 2 - m_NextLevel))
            .Select(pass.GetBattlepassLevelInfo).Where(level => level.ReqExp != 0).ToList();
        Remember(pass);
        SliderProgress_Exp.Play(
            levels.ConvertAll(level => level.Level <= pass.Level ? level.ReqExp : pass.Exp), levels.ConvertAll(level => level.ReqExp),
            [.. levels.Skip(1).Select(level => level.Level)]);

        // After the last level the bar has words in place of numbers.
        settling?.Cancel();
        settling = CallLater(SliderProgress_Exp.TotalAnimTime + 0.5f, Draw);
    }

    public void ClaimExpPlay(Vector2 start) =>
        ResourceHarvestManager.Instance.Play(start, Image_Exp.WorldPosition, IconType.Token, Star, FlyingStars);

    protected override void Connect()
    {
        GameButton_Exp.Clicked += () => Explain(GameButton_Exp, "points", 1.5f);
        GameButton_Level.Clicked += () => Explain(GameButton_Level, "level", 1.3f);
    }

    private static void Explain(GameButton button, string subject, float below)
    {
        if (Pass is not { } pass) return;
        var point = button.Transform.WorldPosition;
        if (pass.Level >= pass.LastBattlepassLevelInfo?.Level)
        {
            RewardDetails.ShowWords(
                "ui_battlepass_tip_points_desc_maxlevel", "ui_battlepass_tip_level_desc_maxlevel", point - new Vector2(0, 1.8f));
        }
        else
        {
            RewardDetails.ShowWords(
                $"ui_battlepass_tip_{subject}_title", $"ui_battlepass_tip_{subject}_desc", point - new Vector2(0, below), pass.MissingExp);
        }
    }

    private void Remember(BattlePassData pass)
    {
        m_NextLevel = pass.Level + 1;
        m_CurExp = pass.Exp;
    }
}
