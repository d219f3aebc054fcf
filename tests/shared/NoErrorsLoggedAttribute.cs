using System.Reflection;
using Xunit.Sdk;

[assembly: NoErrorsLogged]

/// <summary>An error line in the log fails the test that caused it, unless the test expects it and takes it from <see cref="LoggedErrors"/>.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
public sealed class NoErrorsLoggedAttribute : BeforeAfterTestAttribute
{
    public override void Before(MethodInfo test) => LoggedErrors.Take();

    public override void After(MethodInfo test)
    {
        if (LoggedErrors.Take() is { Length: > 0 } left) Assert.Fail("The log has errors:\n" + string.Join('\n', left));
    }
}
