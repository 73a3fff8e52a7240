using System.Collections;
using System.Net.NetworkInformation;

namespace Tessaroon.Client;

/// <summary>Measures the round trip to the address of <see cref="PingParams"/> with echo probes.</summary>
public sealed class PingUtil : Quenta.ComponentSingleton<PingUtil>
{
    /// <summary>The milliseconds that a lost probe counts.</summary>
    public const float TimeoutPing = 9999;

    private const float LongAgo = -999999;

    private static readonly Wait CheckInterval = Wait.Seconds(0.05f);

    private float beginCdTime = LongAgo;

    public bool pingSwitchDefaultValue { get; set; }

    public void StartTestPing()
    {
        var test = PingParams.Instance;
        if (!test.IsInitial || Time.Real - beginCdTime < test.TestCd) return;
        Log.Info($"start ping test IP:{test.Ip} 测试时长{test.TestTime} 超时{test.Timeout}");
        beginCdTime = Time.Real;
        StartRoutine(Measure(test));
    }

    /// <summary>Lets the next test start at once.</summary>
    public void Reset() => beginCdTime = LongAgo;

    private static IEnumerator Measure(PingParams test)
    {
        var start = Time.Real;
        var total = 0f;
        var count = 0;
        while (true)
        {
            Log.Info("发送ping......");
            var sent = Time.Real;
            var probe = Task.Run(() => Probe(test.Ip, test.Timeout));
            do yield return CheckInterval;
            while (!probe.IsCompleted && Time.Real - sent <= test.Timeout);

            var time = probe.IsCompletedSuccessfully ? probe.Result : TimeoutPing;
            Log.Info($"ping.time:{time}");
            total = total + time;
            count = count + 1;
            if (Time.Real - start >= test.TestTime) break;
            yield return test.PingInterval;
        }

        EventHelper.Do(test.ResultCallBack, total / count);
    }

    private static async Task<float> Probe(string address, float seconds)
    {
        using var ping = new Ping();
        var reply = await ping.SendPingAsync(address, TimeSpan.FromSeconds(seconds));
        return reply.Status == IPStatus.Success ? reply.RoundtripTime : TimeoutPing;
    }
}
