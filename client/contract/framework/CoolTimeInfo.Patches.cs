/*
 * Method forms of the property setters, each of which only assigns its value and checks nothing.
 */
namespace Tessaroon.Client;

public sealed partial class CoolTimeInfo
{
    public int ID { get; set; }
    public string TimeType { get; set; } = "";

    public void SetID(int id) => ID = id;

    public void SetLoopTimes(int loopTimes) => LoopTimes = loopTimes;

    public void SetStartTimeMark(float startTimeMark) => StartTimeMark = startTimeMark;
}
