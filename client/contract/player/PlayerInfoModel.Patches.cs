/*
 * Announces a logout through OnLogout, repeats ServerTime under a second name and answers several
 * counters with 0.
 */
namespace Tessaroon.Client;

public sealed partial class PlayerInfoModel
{
    public DateTime NeedSendServerTime => ServerTime;

    public int onlineTime { get => 0; set { } }
    public int HonorSection => 0;
    public long lastProtectTime => 0;

    public void Logout() => EventHelper.Do(OnLogout);

    public void Login(string json) { }
}
