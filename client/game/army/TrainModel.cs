namespace Tessaroon.Client;

/// <summary>The classes of the training camps and the heroes that come of them.</summary>
public sealed class TrainModel : Singleton<TrainModel>
{
    public void SCBuildingTrain(SCBuildingTrain message) { }

    public void SCBuildingTimer(SCBuildingTimer message) { }

    public void SCTrainResearchComplete(SCTrainResearchComplete message) { }

    public void SCTrainAddHero(SCTrainAddHero message) { }

    public void SCTrainCancelBuild(SCTrainCancelBuild message) { }

    public void SCTrainDrawHero(SCTrainDrawHero message) { }

    public void SCTrainDrawResearchItem(SCTrainDrawResearchItem message) { }

    public int GetBuildingSkipCost(int buildingId) => 0;

    public void CSCompleteTrain(int buildingId) { }

    public void CSTrainCollect(int buildingId, bool show) { }
}
