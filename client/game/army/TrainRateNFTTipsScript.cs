namespace Tessaroon.Client;

/// <summary>Lists the chances of a training.</summary>
public sealed class TrainRateNFTTipsScript : Component
{
    [Placeholder] public void InitSkillTipUI(int buildingId, ConfTrainningFormula confTrainningFormula, Vector2 point) { }
}
