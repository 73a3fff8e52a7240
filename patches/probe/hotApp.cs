using ProbePatch;

namespace hot;

/// <summary>Binds the classes that the test names in the setting "probe", and notes each of its hooks in the setting "heard".</summary>
public sealed class hotApp
{
    public static void InitMessageManager() => MsgHandler.RegIL(msg.MsgDef.SCInformMsg, message => Probe.Note(message.GetType().Name));

    public List<string> GetTypeNeedFixed() => [.. Settings.GetText("probe").Split(' ').Select(name => $"{typeof(Probe).FullName}+{name}")];

    public void Init() => Probe.Note("Init");

    public void ReleaseAll() => Probe.Note("ReleaseAll");
}
