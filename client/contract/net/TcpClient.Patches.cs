/*
 * Sends a handshake on one port and watches for its timeout, and offers tools to read and write
 * single frames. OnBeginHandShake sets hasBegunHandShake, sends the request and starts a timer. If
 * readyHeart is still unset when the timer fires, the failure is counted and the connection is
 * closed or UnConnectTip is called.
 */
namespace Tessaroon.Client;

public sealed partial class TcpClient
{
    public const float HandShakeTimeout = 10;
    public const int MaxHandShakeFailNum = 3;

    private const int HandShakePort = 8780;

    /// <summary>For a server that allows heartbeats only after it has been asked.</summary>
    public void OnBeginHandShake()
    {
        if (Port != HandShakePort || hasBegunHandShake || !IsReady) return;
        hasBegunHandShake = true;
        SetHeartBeat(Time.Real - HeartBeatSeconds, 0);
        if (readyHeart) return;
        Log.Info("<color=#20ffa0> send handShake</color>");
        SendData(new CSHandshake());
        // An earlier timer is stopped first, or its timeout would be counted as well.
        handShakeTimer?.Stop();
        handShakeTimer = RoutineUtil.Inst.DelayTimeCall(HandShakeTimeout, OnHandShakeTimeout);
    }

    private void OnHandShakeTimeout()
    {
        // The heartbeat may have become ready while the timer ran; then nothing has failed.
        if (readyHeart) return;
        NetConnectManager.Instance.View.SetNetworkTip(true);
        Log.Info($"<color=#20ffa0> handShake timeout  Fail Num：{++handShakeFailNum}</color>");
        // The count runs 1, 2, 0, so zero marks the third failure and also begins the next round.
        handShakeFailNum %= MaxHandShakeFailNum;
        if (handShakeFailNum == 0 || IsStuckAtLogin) NetConnectManager.Instance.UnConnectTip();
        else Close();
    }

    /// <summary>For looking into a data frame as this client has sent it.</summary>
    public msg_base? ParseCommonMsg(byte[] sourceData)
    {
        try
        {
            using var cipher = DataKeyConfig is null ? null : new PayloadCipher(DataKeyConfig);
            // A copy is read, so the caller's array stays as it was.
            var frame = GameFrames.Read(sourceData.ToArray(), cipher);
            Log.Info($"ParseCsLogin==msgid==={frame.MessageId}");
            Log.Info($"ParseCsLogin==readAbleLength==={frame.Body.Length}");
            Log.Info($"ParseCsLogin==msgSeqId==={frame.Sequence}");
            return RequestParser.Parse(frame.MessageId, frame.Body);
        }
        catch (Exception exception) when (exception is FrameException or MessageFormatException)
        {
            Log.Error($"AESCrypto.Decrypt error {exception.Message}");
            return null;
        }
    }

    /// <summary>Writes a frame that was put together by hand.</summary>
    public void Send(NetMsg msg)
    {
        // Without a ready connection the message is dropped and no error is raised.
        if (IsReady) link!.Write(NetMsgEncoder.Encode(msg));
    }
}
