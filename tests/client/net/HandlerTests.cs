namespace Tessaroon.Client.Tests;

public sealed class HandlerTests : ClientTest
{
    [Fact]
    public void Every_registration_is_for_a_server_message_that_no_other_handler_has()
    {
        var names = MessageManger.RegersterList.Cast<MessageHandler>().SelectMany(handler => handler.Registrations)
            .Select(registration => MsgHandler.GetMsgdef(registration.Id)).ToList();
        Assert.Contains("SCLoginResult", names);
        Assert.Distinct(names);
        Assert.All(names, name => Assert.StartsWith("SC", name));
    }

    [Fact]
    public void A_message_is_handled_once_however_often_the_handlers_are_set_up_and_not_after_their_end()
    {
        var handled = 0;
        SCCommonHandler.OnConnectSucceed += () => handled++;
        MessageManger.Init();
        MessageManger.Init();
        MsgHandler.Call(MsgDef.SCInitFinish, new SCInitFinish());
        MessageManger.Dispose();
        Assert.Null(MsgHandler.ParseMessage(MsgDef.SCInitFinish, []));
        Assert.Equal(1, handled);
    }

    [Fact]
    public void F3_shows_the_last_messages_without_their_secrets()
    {
        Shell.Boot();
        DebugTools.Install();
        MsgHandler.Call(MsgDef.SCLoginResult, new SCLoginResult { resultCode = 1, token = "s3cret" });
        Hand.Strike(Key.F3);
        Host.Settle();
        var line = Assert.Single(Stage.FindAll<Text>(), text => text.Value.Contains("SCLoginResult"));
        Assert.DoesNotContain("s3cret", line.Value);
    }
}
