/*
 * Compares our codec with Google.Protobuf on one stream of 2000 login messages. Run draws the ids,
 * has Samples fill the library's messages, and turns these into bytes and into our own messages.
 * The arrays run parallel, so one index means the same message in each. Only when both codecs
 * agree on the bytes are reading and writing timed, through Compare.
 */
using Google.Protobuf;
using msg;
using Tessaroon.Protocol;
using Tessaroon.Rival;

namespace Tessaroon.Benchmarks;

/// <summary>Reads and writes the messages of a login, against the classes that the standard compiler makes of the same schema.</summary>
public sealed class LoginStreamBenchmark : IBenchmark
{
    private const int Length = 2000;
    private const int Rounds = 101;
    private const string RivalName = "Google.Protobuf";

    private static readonly int[] LoginIds =
    [
        MsgDef.SCSessionId, MsgDef.SCLoginResult, MsgDef.SCCharacterLoginResult, MsgDef.SCHumanRecordInit, MsgDef.SCGameSwitchList,
        MsgDef.SCAbTestInit, MsgDef.SCItemInit, MsgDef.SCExpItemInit, MsgDef.SCContractHeroInit, MsgDef.SCTroopInit,
        MsgDef.SCEquipmentInit, MsgDef.SCZombieInit, MsgDef.SCTeamUpdate, MsgDef.SCStageLevelInfoInit, MsgDef.SCMissionInit,
        MsgDef.SCSyncChapterInfo, MsgDef.SCLeagueInit, MsgDef.SCLeagueWarInit, MsgDef.SCRechargePackageList, MsgDef.SCBuildingInfoStart,
        MsgDef.SCCommonBuilding, MsgDef.SCBuildingResource, MsgDef.SCBuildingCraft, MsgDef.SCBuildingTrain, MsgDef.SCBuildingWatchTower,
        MsgDef.SCBuildingQueue, MsgDef.SCBuildingInfoEnd, MsgDef.SCInitFinish, MsgDef.SCGainRanking, MsgDef.SCHumanUpdate, MsgDef.SCPing,
    ];

    public string Name => "messages";

    public IEnumerable<Figure> Run()
    {
        var samples = new Samples(seed: 1) { OptionalShare = 0.7, ExtremeNumbers = false };
        // Draws with repetition, so the 31 ids recur about 65 times each. The fixed seeds give the
        // same stream in each run.
        var ids = new Random(1).GetItems(LoginIds, Length);
        // Single throws if a name has no contract or more than one.
        var theirs = Array.ConvertAll(ids, id => samples.Make(Samples.Contracts.Single(contract => contract.Name == MsgDef.Names[id])));
        var parsers = Array.ConvertAll(theirs, message => message.Descriptor.Parser);
        var bodies = Array.ConvertAll(theirs, message => message.ToByteArray());
        var ours = ids.Zip(bodies, (id, body) => MsgParser.Parse(id, body)).ToArray();
        // Our messages were read from the library's bytes, so writing them again must give those
        // bytes back. A codec that dropped a member would otherwise win by doing less.
        if (!ours.Zip(bodies).All(pair => MessageCodec.Write(pair.First).SequenceEqual(pair.Second)))
        {
            throw new InvalidOperationException("The two codecs do not write the same bytes.");
        }

        var what = $"a login stream of {Length:N0} messages ({bodies.Sum(body => body.Length) / 1000} kB)";
        yield return Compare($"reading {what}", at => MsgParser.Parse(ids[at], bodies[at]), at => parsers[at].ParseFrom(bodies[at]));
        yield return Compare($"writing {what}", at => MessageCodec.Write(ours[at]), at => theirs[at].ToByteArray());
    }

    private static Figure Compare(string what, Func<int, object> ours, Func<int, object> theirs)
    {
        var timings = Timing.SideBySide([() => ForEachMessage(ours), () => ForEachMessage(theirs)], Rounds);
        return Figure.NotSlower(what, timings[0], RivalName, timings[1]);
    }

    private static void ForEachMessage(Func<int, object> work)
    {
        // KeepAlive counts as a use of the result, so the work cannot be optimised away.
        for (var at = 0; at < Length; at++) GC.KeepAlive(work(at));
    }
}
