namespace Tessaroon.Client;

/// <summary>Keeps those figures in the city that belong to the level of its City Hall.</summary>
public sealed class HomePersonMgr(SceneObject container) : IOwner
{
    private readonly Dictionary<int, HomePerson> homePersonDict = [];
    private readonly WalkerClock clock = new();

    public bool IsDestroyed => container.IsDestroyed;

    /// <summary>To be read once a frame.</summary>
    public float DeltaTime => clock.TakeStep();

    public void OnOpen()
    {
        RefreshPersonData();
        NotificationManager.Instance.Add(ApplicationCMD.UPDATE_PERSON_DATA, RefreshPersonData);
        RunTimer.Instance.OnUpdate += OnUpdate;
    }

    public void OnClose()
    {
        clock.Pause();
        NotificationManager.Instance.Remove(ApplicationCMD.UPDATE_PERSON_DATA, RefreshPersonData);
        RunTimer.Instance.OnUpdate -= OnUpdate;
    }

    public void Dispose()
    {
        foreach (var person in homePersonDict.Values) person.Dispose();
        homePersonDict.Clear();
    }

    public void RefreshPersonData()
    {
        var level = HomeModel.Instance.StrongholdLevel;
        foreach (var row in ConfPersonPath.array)
        {
            var belongs = level >= row.strongholdLv && (row.disappearLv == 0 || level < row.disappearLv);
            if (belongs && !homePersonDict.ContainsKey(row.sn)) homePersonDict[row.sn] = new(container.Transform, row);
            else if (!belongs && homePersonDict.Remove(row.sn, out var person)) person.Dispose();
        }
    }

    public void OnUpdate()
    {
        var seconds = DeltaTime;
        foreach (var person in homePersonDict.Values) person.OnUpdate(seconds);
    }
}
