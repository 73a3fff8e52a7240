namespace Tessaroon.Client;

/// <summary>A place where a patch can keep the root of its animated paths.</summary>
public sealed class AnimaWayPathManager : Singleton<AnimaWayPathManager>, ISessionState
{
    public Transform? MainTran;

    public void OnSessionEnded() => MainTran = null;
}
