using System.Globalization;

namespace Tessaroon.Client;

/// <summary>The chances of a class by stars and by element. What the teacher favours is green.</summary>
public sealed class TrainRateNFTTipsScript : TipBubble
{
    [Child("Stars")] private readonly SceneObject[] starGoList = null!;
    [Child("Stars/*/Chance")] private readonly Text[] starChances = null!;
    [Child("Elements")] private readonly SceneObject[] colorGoList = null!;
    [Child("Elements/*/Chance")] private readonly Text[] colorChances = null!;

    public void InitSkillTipUI(int buildingId, ConfTrainningFormula confTrainningFormula, Vector2 point)
    {
        var odds = TrainModel.OddsOf(buildingId, confTrainningFormula);
        foreach (var (index, row) in starGoList.Index())
        {
            Show(row, starChances[index], "ui_produce_star_weight", odds.OfStars(index + 1), odds.TeacherFavoursStars(index + 1));
        }

        var key = TrainModel.TeacherOf(buildingId) is null ? "ui_produce_color_weight_simple" : "ui_produce_color_weight";
        foreach (var (index, row) in colorGoList.Index())
        {
            Show(row, colorChances[index], key, odds.OfElement(index + 1), odds.TeacherFavoursElement(index + 1));
        }

        Leaning = 1;
        PopUpAtWorld(point);
    }

    private static void Show(SceneObject row, Text text, string key, double chance, bool isFavoured)
    {
        var percent = Math.Round(chance * 100, 2).ToString(CultureInfo.InvariantCulture)
            .Replace(".", GameText.Of("decimal_separator"));
        row.Active = chance > 0;
        text.Value = GameText.Of(key, isFavoured ? $"<color=#8DD74A>{percent}</color>" : percent);
    }
}
