namespace Tessaroon.Client;

/// <summary>How a class stands in one camp.</summary>
public enum TrainState
{
    None = 0,
    Lock = 1,
    Research = 2,
    Researching = 3,

    /// <summary>Another building is researching it.</summary>
    ResearchWaiting = 4,
    ResearchDone = 5,
    Train = 6,
    Training = 7,
    TrainDone = 8,
}
