namespace Tessaroon.Client;

/// <summary>The ledger of one class in one camp, at the price and the pace of its teacher.</summary>
public sealed partial class TrainData() : WorkshopLedger(TrainModel.Instance, ApplicationCMD.REFRESH_TRAIN_TOKEN)
{
    public ConfTrainningFormula ConfTrainningFormula { get; private set; } = null!;

    public TrainData SetTrainData(SCBuildingTrain buildingTrain, int buildingLevel, ConfTrainningFormula confTrainningFormula)
    {
        ConfTrainningFormula = confTrainningFormula;
        Bind(buildingTrain.building!.buildingId, buildingLevel, confTrainningFormula.sn);
        return this;
    }
}
