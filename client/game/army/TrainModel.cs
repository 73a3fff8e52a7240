namespace Tessaroon.Client;

/// <summary>The classes of the training camps and the heroes that come of them.</summary>
public sealed class TrainModel : Singleton<TrainModel>
{
    [Placeholder] public void SCBuildingTrain(SCBuildingTrain message) { }

    [Placeholder] public void SCBuildingTimer(SCBuildingTimer message) { }

    [Placeholder] public void SCTrainResearchComplete(SCTrainResearchComplete message) { }

    [Placeholder] public void SCTrainAddHero(SCTrainAddHero message) { }

    [Placeholder] public void SCTrainCancelBuild(SCTrainCancelBuild message) { }

    [Placeholder] public void SCTrainDrawHero(SCTrainDrawHero message) { }

    [Placeholder] public void SCTrainDrawResearchItem(SCTrainDrawResearchItem message) { }

    [Placeholder] public int GetBuildingSkipCost(int buildingId) => 0;

    [Placeholder] public void CSCompleteTrain(int buildingId) { }

    [Placeholder] public void CSTrainCollect(int buildingId, bool show) { }
}
