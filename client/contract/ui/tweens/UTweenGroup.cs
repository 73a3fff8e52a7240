namespace Tessaroon.Client;

/// <summary>Keeps running tweeners in step by giving them its own clock. It starts when it is created.</summary>
public sealed class UTweenGroup : UTweener
{
    public List<UTweener> TweenrList = [];

    public void AddTweener(UTweener tweener) => TweenrList.Add(tweener);

    public void Remove(UTweener tweener) => TweenrList.Remove(tweener);

    public void ClearAll() => TweenrList.Clear();

    protected override void OnAwake() => Play(false);

    protected override void OnUpdate(float progress)
    {
        foreach (var tweener in TweenrList)
        {
            if (!tweener.SceneObject.Active) continue;
            tweener.SetTime(m_time);
            tweener.SetBackward(m_bBackward);
        }
    }
}
