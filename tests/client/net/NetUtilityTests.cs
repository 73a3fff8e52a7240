namespace Tessaroon.Client.Tests;

public sealed class NetUtilityTests : ClientTest
{
    [Fact]
    public void A_file_sum_is_upper_case_and_a_missing_file_has_none()
    {
        var file = Path.Combine(Host.DataFolder, "a");
        Assert.Equal("", Md5Util.Md5SumFile(file));
        File.WriteAllText(file, "abc");
        Assert.Equal("900150983CD24FB0D6963F7D28E17F72", Md5Util.Md5SumFile(file));
    }

    [Fact]
    public void The_stream_cipher_gives_its_known_answer_across_calls()
    {
        var cipher = new RC4([.. "Key"u8]);
        var text = "Plaintext"u8.ToArray();
        cipher.Crypt(text, 0, 4);
        cipher.Crypt(text, 4, -1);
        Assert.Equal("BBF316E8D940AF0AD3", Convert.ToHexString(text));
    }

    [Fact]
    public void The_crypter_gives_back_what_it_was_given_and_derives_no_key_without_a_salt()
    {
        using var crypter = new CrypterAES();
        crypter.GenerateKeyAndIV();
        Assert.Equal([1, 2, 3], crypter.Decrypt(crypter.Encrypt([1, 2, 3])!));
        using var uncounted = new MemoryStream();
        Assert.True(crypter.Encrypt(new MemoryStream([9, 0, 0, 0, 1]), uncounted));
        Assert.Null(crypter.Decrypt(uncounted.ToArray()));
        Assert.Equal(["data corrupted."], TakeErrors());
        Assert.False(crypter.SetPasswords("a", "b"));
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void With_the_shipped_salt_the_same_passwords_open_what_they_locked()
    {
        ConfClientSetting.Table.Init();
        using CrypterAES writer = new(), reader = new();

        Assert.True(writer.SetPasswords("a", "b") && reader.SetPasswords("a", "b"));
        Assert.Equal([1, 2, 3], reader.Decrypt(writer.Encrypt([1, 2, 3])!));
    }

    [Fact]
    public void Xml_goes_there_and_back_but_defines_no_entities()
    {
        Assert.True(XmlUtil.Deserialize<int[]>(XmlUtil.Serializer(new[] { 4, 2 })!, out var numbers));
        Assert.Equal([4, 2], numbers);
        Assert.False(XmlUtil.Deserialize<string>("""<!DOCTYPE string [<!ENTITY a "b">]><string>&a;</string>""", out _));
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void The_battle_ping_goes_out_once_an_interval_however_often_it_is_asked_for()
    {
        var sent = 0;
        Net.SendWait += (_, _) => sent++;
        for (var second = 0; second < 130; second++)
        {
            Host.Step(1);
            BattlePingManager.Instance.SendBattlePing();
        }

        Assert.Equal(2, sent);
    }

    [Fact]
    public void A_network_test_counts_lost_probes_and_has_a_cool_down()
    {
        var averages = new List<float>();
        Shell.Boot();
        PingParams.Instance.Initial(averages.Add);
        PingParams.Instance.Ip = "not an address";
        PingUtil.Inst.StartTestPing();
        PingUtil.Inst.StartTestPing();
        Host.StepSeconds(10);
        Assert.Equal([PingUtil.TimeoutPing], averages);
    }

    [Theory]
    [InlineData("localhost:80", "localhost", 80)]
    [InlineData("[::1]:8700", "::1", 8700)]
    [InlineData("localhost", null, null)]
    [InlineData("localhost:70000", null, null)]
    [InlineData("http://localhost:80", null, null)]
    public void An_address_is_a_host_and_a_port(string text, string? host, int? port) =>
        Assert.Equal((host, port), (HostAndPort.Parse(text)?.Host, HostAndPort.Parse(text)?.Port));
}
