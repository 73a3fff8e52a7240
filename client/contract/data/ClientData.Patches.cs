namespace Tessaroon.Client;

public sealed partial class ClientData
{
    public string ClientVersion => "v0.8.0";

    public const string PlayerFightA_LevelId = nameof(PlayerFightA_LevelId);
    public const string PlayerFightA_GuideId = nameof(PlayerFightA_GuideId);
    public const string PlayerFightA_FoodNum = nameof(PlayerFightA_FoodNum);
    public const string PlayerFightA_SteelNum = nameof(PlayerFightA_SteelNum);
    public const string IsOpenSurvy = nameof(IsOpenSurvy);
    public const string SummonFreeTime = nameof(SummonFreeTime);
    public const string SummonFreeTime2 = nameof(SummonFreeTime2);

    public void SetMusicVolume(float value)
    {
        Settings.Set(PlayerKey_MusicVolume, value);
        EventHelper.Do(OnMusicVolumeChange);
    }

    public void SetSoundVolume(float value)
    {
        Settings.Set(PlayerKey_SoundVolume, value);
        EventHelper.Do(OnSoundVolumeChange);
    }

    public int GetFightALevelId() => Settings.GetInt(PlayerFightA_LevelId, 1);
    public int GetFightAGuideId() => Settings.GetInt(PlayerFightA_GuideId);
    public int GetFightAFoodNum() => Settings.GetInt(PlayerFightA_FoodNum);
    public int GetFightASteelNum() => Settings.GetInt(PlayerFightA_SteelNum);
    public int GetIsOpenSurvy() => Settings.GetInt(IsOpenSurvy);
    public int GetSummonFreeTime() => Settings.GetInt(SummonFreeTime);
    public int GetSummonFreeTime2() => Settings.GetInt(SummonFreeTime2);

    public void SetFightALevelId(int value) => Store(PlayerFightA_LevelId, value);
    public void SetFightAGuideId(int value) => Store(PlayerFightA_GuideId, value);
    public void SetFightAFoodNum(int value) => Store(PlayerFightA_FoodNum, value);
    public void SetFightASteelNum(int value) => Store(PlayerFightA_SteelNum, value);
    public void SetIsOpenSurvy(int value) => Store(IsOpenSurvy, value);
    public void SetSummonFreeTime(int value) => Store(SummonFreeTime, value);
    public void SetSummonFreeTime2(int value) => Store(SummonFreeTime2, value);

    private static void Store(string key, int value)
    {
        Settings.Set(key, value);
        Settings.Save();
    }
}
