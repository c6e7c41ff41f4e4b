/*
 * Carries the arrival and waiting times of patients as plain data. The lists start empty rather
 * than null, and a copy made with "with" shares them with the row it came from.
 */
namespace Lumaren.Game;

/// <summary>How patients arrive in a level and how long they wait.</summary>
public sealed record TableinfoCus
{
    public float TimeWait;
    public float TimeInit;
    public float TimeStartSOS;
    public float DelayFisrtCus;
    public float TimeMachineWaterAuto;
    public float StateWaterAuto;
    public List<float> ListCusWays = [];
    public List<float> ListTimeInitWay = [];
    public List<float> NumSOS = [];
    public List<float> Sos_time_init = [];
    public List<float> Weather = [];
    public List<float> E_TimeWait = [];
    public List<float> E_TimeInit = [];
    public List<float> E_CusWays = [];
    public List<float> E_ListTimeInitWay = [];
}
