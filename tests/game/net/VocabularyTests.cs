using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.PortableExecutable;

namespace Tessaroon.Game.Tests;

/// <summary>Each end understands every message that the code of the other can make. A new one is found by itself.</summary>
public sealed class VocabularyTests() : GameTest(enters: false)
{
    /// <summary>Requests that no server answers, because no way in the game leads to them.</summary>
    private static readonly Type[] NeverSent =
    [
        typeof(CSBuyExpItem), // nothing gives experience items, so their bag is never full
        typeof(CSCancelCraftResearch), // research is finished or awaited; no window offers to break it off
        typeof(CSGetBabelRankHumanInfo), // there is no tower, and so no list of its players
    ];

    // An empty request may well be refused, but it is known. Each has a login of its own, since some end the session.
    [Fact]
    public void The_server_answers_every_request_that_the_game_makes()
    {
        foreach (var request in MadeBy(typeof(Shell).Assembly, "CS"))
        {
            using var player = Player.Server.LogIn();
            using var chat = Player.Server.JoinChat(player);
            var line = request.GetType().Name.StartsWith("CSZChat", StringComparison.Ordinal) ? chat : player;
            line.Send(request);
            line.Send(new CSPing());
            line.Until<SCPing>();
        }

        var expected = Array.ConvertAll(NeverSent, type => $"nothing answers {type.Name}");
        var faults = Player.TakeErrors();
        Assert.DoesNotContain(faults, fault => !expected.Any(fault.EndsWith));
        Assert.Equal(expected.Length, faults.Length);
    }

    [Fact]
    public void The_game_handles_every_message_that_the_server_makes()
    {
        var handlers = MessageManger.RegersterList.OfType<MessageHandler>();
        var handled = handlers.SelectMany(handler => handler.Registrations).Select(each => each.Id);

        Assert.Empty(MadeBy(typeof(LocalServer).Assembly, "SC").ExceptBy(handled, message => message._msgid()));
    }

    /// <summary>One empty message of each class that the code of an assembly constructs.</summary>
    private static List<msg_base> MadeBy(Assembly assembly, string prefix)
    {
        using var file = new PEReader(File.OpenRead(assembly.Location));
        var code = file.GetMetadataReader();
        var made =
            from handle in code.MemberReferences
            let member = code.GetMemberReference(handle)
            where member.Parent.Kind == HandleKind.TypeReference && code.GetString(member.Name) == ConstructorInfo.ConstructorName
            let name = code.GetString(code.GetTypeReference((TypeReferenceHandle)member.Parent).Name)
            where name.StartsWith(prefix, StringComparison.Ordinal)
            select MessageFactory.New(name);
        var messages = made.OfType<msg_base>().ToList();
        Assert.NotEmpty(messages);
        return messages;
    }
}
