namespace Tessaroon.Client;

/// <summary>Keys of the audio table.</summary>
public static class SoundType
{
    public const int MUSIC_Click = 2002;
    public const int MUSIC_Collect = 2004;
    public const int MUSIC_Win = 2003;
    public const int MUSIC_Coin = 2006;
    public const int MUSIC_Hero_Level_Up_Start = 2007;
    public const int MUSIC_Hero_Level_Up_Hit = 2008;
    public const int MUSIC_Hero_Level_Up_Fanfares = 2009;
    public const int MUSIC_Troop_Level_Up_Fanfares = 2010;
    public const int MUSIC_Construction_Loop = 2011;
    public const int MUSIC_Construction_End = 2013;
    public const int MUSIC_Rare_Reward = 2014;
    public const int MUSIC_Epic_Reward = 2015;
    public const int MUSIC_Item_Appear = 2016;
    public const int MUSIC_Xp = 2017;
    public const int MUSIC_Timer_Tick = 2019;
    public const int MUSIC_Summon_Background_Loop = 2020;
    public const int MUSIC_Summon_First_Draw = 2021;
    public const int MUSIC_Summon_Additional_Draws = 2022;
    public const int MUSIC_Hero_Special_Warmup = 2023;
    public const int MUSIC_Level_Up = 2024;
    public const int MUSIC_ALLIANCE_WAR_REVIVE = 3001;
    public const int MUSIC_ALLIANCE_WAR_BEHIT = 3002;
}
