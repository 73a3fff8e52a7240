/*
 * Shows the magic-find value beside its maximum, both read from HeroModel when SetText runs, so a
 * later change needs another call.
 */
namespace Tessaroon.Client;

/// <summary>Explains the magic-find value that token heroes add up to.</summary>
[View(GameUINames.MFRateNFTTips)]
public sealed class MFRateNFTTipsScript : TipBubble
{
    [Child("Text")] private readonly Text descText = null!;

    public void SetText(Vector2 point)
    {
        var heroes = HeroModel.Instance;
        var value = heroes.GetMfValue();
        var words = GameText.Of("ui_mf_information_text", value, HeroModel.MaxMfValue);
        // The second line names the upper end of the present band.
        if (heroes.HasNextStageMf(value))
        {
            words += $"\n{GameText.Of("ui_mf_max_information_text", heroes.GetCurStageMaxMf(value))}";
        }

        Write(descText, words);
        PopUpAtWorld(point);
    }
}
