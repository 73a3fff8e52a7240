namespace Tessaroon.Server;

/// <summary>The order of the initial data. Within a stage, features go by their names.</summary>
public enum LoginStage
{
    Record,
    Bag,
    Army,
    Campaign,

    /// <summary>Behind the campaign, because the client judges missions by the levels that it knows to be passed.</summary>
    Missions,
    City,
    Rest,
}
