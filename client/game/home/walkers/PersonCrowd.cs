/*
 * Keeps the figures by the sn of their row and moves them all by the same step. OnOpen first
 * matches the crowd to the level and then hooks OnUpdate to the frame. OnClose unhooks it but
 * keeps the figures, which go on from there when reopened; Dispose destroys them.
 */
namespace Tessaroon.Client;

/// <summary>Keeps a figure for each row of <see cref="ConfPersonPath"/> that belongs to the City Hall's level, and moves it.</summary>
public abstract class PersonCrowd(SceneObject container) : IOwner
{
    private readonly Dictionary<int, HomePerson> homePersonDict = [];
    private readonly WalkerClock clock = new();

    public bool IsDestroyed => container.IsDestroyed;

    /// <summary>To be read once a frame.</summary>
    public float DeltaTime => clock.TakeStep();

    public virtual void OnOpen()
    {
        RefreshPersonData();
        RunTimer.Instance.OnUpdate += OnUpdate;
    }

    public virtual void OnClose()
    {
        clock.Pause();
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
        // Only differences are acted on, so a figure that still belongs keeps its place and its
        // doing.
        foreach (var row in ConfPersonPath.array)
        {
            var belongs = Belongs(row, level);
            if (belongs && !homePersonDict.ContainsKey(row.sn)) homePersonDict[row.sn] = new(container.Transform, row);
            else if (!belongs && homePersonDict.Remove(row.sn, out var person)) person.Dispose();
        }
    }

    public void OnUpdate()
    {
        // Read before the loop, because the first reading uses up a pause, and otherwise only one
        // figure would get that time.
        var seconds = DeltaTime;
        foreach (var person in homePersonDict.Values) person.OnUpdate(seconds);
    }

    protected abstract bool Belongs(ConfPersonPath row, int level);
}
