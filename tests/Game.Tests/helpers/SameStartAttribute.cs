using System.Reflection;
using app.debug;
using Xunit.Sdk;

[assembly: SameStart]

/// <summary>Whatever a test has bought, found or drawn, the next one begins as if it were the first: their order changes from run to run.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
public sealed class SameStartAttribute : BeforeAfterTestAttribute
{
    static SameStartAttribute() => RandomUtil.reseed(1); // for the very first one

    public override void After(MethodInfo test)
    {
        StageRun.leave();
        GameData.current = new();
        (SystemManager.current.stageData, SystemManager.current.layer) = (null, 0);
        RandomUtil.reseed(1);
    }
}
