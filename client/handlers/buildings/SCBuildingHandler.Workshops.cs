namespace Tessaroon.Client;

public sealed partial class SCBuildingHandler
{
    private static CraftModel Crafts => CraftModel.Instance;
    private static TrainModel Training => TrainModel.Instance;

    /// <summary>Each model takes the timer if the building is one of its own.</summary>
    public static void SCBuildingTimerSucceed(SCBuildingTimer message)
    {
        Training.SCBuildingTimer(message);
        Crafts.SCBuildingTimer(message);
        NotificationManager.Instance.Notify(ApplicationCMD.TRAIN_BUILDING_TIMER, message);
    }

    [Receives]
    public void OnSCBuildingTimer(SCBuildingTimer message) => SCBuildingTimerSucceed(message);

    [Receives]
    public void OnSCBuildingCraft(SCBuildingCraft message)
    {
        Home.SetBuilding(message.building!);
        Crafts.SCBuildingCraft(message);
    }

    [Receives]
    public void OnSCCancelCraftResearchResult(SCCancelCraftResearchResult message) { }

    [Receives]
    public void OnSCCraftResearchComplete(SCCraftResearchComplete message) => Crafts.SCCraftResearchComplete(message);

    [Receives]
    public void OnSCCraftAddItem(SCCraftAddItem message)
    {
        Crafts.SCCraftAddItem(message);
        NoteActivity();
    }

    [Receives]
    public void OnSCCraftCancelBuild(SCCraftCancelBuild message) => Crafts.SCCraftCancelBuild(message);

    [Receives]
    public void OnSCCraftDrawItem(SCCraftDrawItem message)
    {
        if (message.success) Crafts.SetCraftDrawItem(message);
        NoteActivity();
    }

    [Receives]
    public void OnSCCraftDrawResearchItem(SCCraftDrawResearchItem message)
    {
        if (message.success) Crafts.SCCraftDrawResearchItem(message);
    }

    [Receives]
    public void OnSCBuildingTrain(SCBuildingTrain message)
    {
        Home.SetBuildingAppoint(Home.SetBuilding(message.building!).buildingId, message.appointHeroId);
        Training.SCBuildingTrain(message);
    }

    [Receives]
    public void OnSCCancelTrainResearchResult(SCCancelTrainResearchResult message) { }

    [Receives]
    public void OnSCTrainResearchComplete(SCTrainResearchComplete message) => Training.SCTrainResearchComplete(message);

    [Receives]
    public void OnSCTrainAddHero(SCTrainAddHero message)
    {
        Training.SCTrainAddHero(message);
        NoteActivity();
    }

    [Receives]
    public void OnSCTrainCancelBuild(SCTrainCancelBuild message) => Training.SCTrainCancelBuild(message);

    [Receives]
    public void OnSCTrainDrawHero(SCTrainDrawHero message)
    {
        if (message.success) Training.SCTrainDrawHero(message);
        NoteActivity();
    }

    [Receives]
    public void OnSCTrainDrawResearchItem(SCTrainDrawResearchItem message)
    {
        if (message.success) Training.SCTrainDrawResearchItem(message);
    }
}
